import { Share as System } from 'react-native';

/** Opens the phone's share sheet for a text. Resolves when the sheet has closed. */
export const Share = {
  text: async (message: string): Promise<void> => {
    await System.share({ message });
  },
};
