import { Share as System } from 'react-native';

/** The phone's sheet of apps that a text can go to. Ends when the sheet has closed. */
export const Share = {
  text: async (message: string): Promise<void> => {
    await System.share({ message });
  },
};
