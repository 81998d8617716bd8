/*
 * Lists the options in a sheet, marks the current one, and on a press reports the option before it
 * asks the sheet to close.
 */
import { SheetBody } from '@/ui/sheets/SheetBody';
import { SheetOption } from '@/ui/sheets/SheetOption';

export interface RegistryOption<Value extends string> {
  label: string;
  /**
   * Also used as the React key, so it must be unique within a list of options.
   */
  value: Value;
}

interface RegistryOptionsProps<Value extends string> {
  options: RegistryOption<Value>[];
  currentSelection: Value;
  onPressOption: (option: RegistryOption<Value>) => void;
  requestClose: () => void;
}

export const RegistryOptions = <Value extends string>({
  options,
  currentSelection,
  onPressOption,
  requestClose,
}: RegistryOptionsProps<Value>) => (
  <SheetBody>
    {options.map((option) => (
      <SheetOption
        delayBeforePress={200}
        isSelected={option.value === currentSelection}
        key={option.value}
        label={option.label}
        onPress={() => {
          onPressOption(option);
          requestClose();
        }}
      />
    ))}
  </SheetBody>
);
