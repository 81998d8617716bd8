/*
 * Shows a video's still picture inside `MediumForm`, which adds the video with a caption. If the
 * picture fails to load, a warning and an empty box replace it, but the video can still be added.
 * The link itself is kept by the parent.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Colors } from '@/ui/theme/colors';
import { videoPicture } from '../../video';
import { MediumForm } from './MediumForm';

interface VideoVerifyInputProps {
  videoLink: string;
  /**
   * An empty string brings back the form for the link.
   */
  setVideoLink: (videoLink: string) => void;
}

/** Shows the video before it is added to the review, even if its preview image can't be loaded. */
export function VideoVerifyInput({ videoLink, setVideoLink }: VideoVerifyInputProps) {
  const { width } = useWindowDimensions();
  // Never set back to false: a different link is entered in another component, so this one is
  // mounted anew for it.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <MediumForm
      onPressOther={() => setVideoLink('')}
      otherTitle="Add a Different Video"
      withCaption={(caption) => ({
        mediaType: 'video',
        id: videoLink,
        caption,
        photoData: null,
        videoUrl: videoLink,
      })}
    >
      {hasFailed ? (
        <>
          <ErrorBox message="Video thumbnail failed to load. Please make sure the link is correct and your video is set to public." />
          <View style={[styles.noPicture, { height: width / 3 }]} />
        </>
      ) : (
        <Image
          accessibilityLabel="Your video"
          onError={() => setHasFailed(true)}
          resizeMode="cover"
          source={{ uri: videoPicture(videoLink) }}
          style={styles.picture}
        />
      )}
    </MediumForm>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1 },
  noPicture: { backgroundColor: Colors.GRAY_100 },
});
