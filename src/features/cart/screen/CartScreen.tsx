import { useState } from 'react';
import { View } from 'react-native';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { CartContent } from './CartContent';

/** The cart tab's first page, from which checkout begins. */
export function CartScreen() {
  const [hasAgreedToTerms, setHasAgreedToTerms] = useState(false);
  return (
    <View style={{ flex: 1 }}>
      <GlobalHeader title="Your Cart" titleStyle="tertiary" />
      <KeyboardAwareScrollView>
        <CartContent
          hasAgreedToTerms={hasAgreedToTerms}
          setHasAgreedToTerms={setHasAgreedToTerms}
        />
      </KeyboardAwareScrollView>
    </View>
  );
}
