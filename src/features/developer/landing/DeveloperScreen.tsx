/*
 * Lays out the developer tools in one scrolling column: the offers of the account, links to the
 * component examples, toggles, prompts, and the buttons that crash the app or delete stored data,
 * with the stored entries at the end. The sections fetch what they need themselves, so the screen
 * holds just one flag. The crash button sets that flag through a callback, and the next render
 * throws.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DeveloperScreens } from '@/core/routes';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Tooltip } from '@/ui/controls/Tooltip';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { DeveloperStyles } from '../developerStyles';
import { OffersManagement } from '../offers/OffersManagement';
import { AsyncStorageList } from './AsyncStorageList';
import { CrashButton } from './CrashButton';
import { DeveloperRow } from './DeveloperRow';
import { NotificationsPrompt } from './NotificationsPrompt';
import { PromptSocialAuthToken } from './PromptSocialAuthToken';
import { ResetButtons } from './ResetButtons';
import { StoreRatingReview } from './StoreRatingReview';

/**
 * Both example toggles share it; their new value goes to the console and isn't kept by this
 * screen.
 */
const logToggle = (isOn: boolean) => console.log('ToggleSwitch', isOn);

/** The start page for everything that only exists in development builds. */
export function DeveloperScreen() {
  const [isCrashing, setIsCrashing] = useState(false);
  // The error has to be thrown here, during rendering, to reach React's error boundaries. The flag
  // stays true, so this instance would throw again if it were rendered again, while a fresh mount
  // starts with false.
  if (isCrashing) throw new Error('The developer screen was asked to crash');

  return (
    <>
      <GlobalHeader textAlign="center" title="Developer" />
      <ScrollView contentContainerStyle={styles.column} keyboardShouldPersistTaps="handled">
        <View style={DeveloperStyles.section}>
          <SectionHeader title="Create Offer" />
        </View>
        <OffersManagement />
        <View style={[DeveloperStyles.section, DeveloperStyles.rowCenter]}>
          <SectionHeader title="Components" />
          <Tooltip
            position="bottom"
            text="Below are examples of the different components used throughout the app."
          />
        </View>
        <DeveloperRow screen={DeveloperScreens.DEVELOPER_BUTTONS} title="Buttons" />
        <DeveloperRow screen={DeveloperScreens.DEVELOPER_FORM_INPUTS} title="Form Inputs" />
        <DeveloperRow screen={DeveloperScreens.DEVELOPER_CAROUSEL_VIEW} title="Carousel View" />
        <DeveloperRow screen={DeveloperScreens.DEVELOPER_HAPTICS} title="Haptics" />
        <DeveloperRow screen={DeveloperScreens.DEVELOPER_IMAGE_PICKER} title="Image Picker" />
        <View style={DeveloperStyles.flexRow}>
          <ToggleSwitch onToggle={logToggle} />
          <ToggleSwitch onToggle={logToggle} size="large" />
        </View>
        <NotificationsPrompt />
        <StoreRatingReview />
        <PromptSocialAuthToken />
        <View style={DeveloperStyles.section}>
          <SectionHeader title="Debug" />
        </View>
        <View style={DeveloperStyles.container}>
          <CrashButton crashApp={() => setIsCrashing(true)} />
          <ResetButtons />
        </View>
        <AsyncStorageList />
      </ScrollView>
    </>
  );
}

/**
 * This padding belongs to the scrolled content, so the last entry can be moved clear of the bottom
 * edge.
 */
const styles = StyleSheet.create({
  column: { paddingBottom: 80 },
});
