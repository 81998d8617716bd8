import { useState } from 'react';
import { MediumPage } from './MediumPage';
import { VideoLinkInput } from './VideoLinkInput';
import { VideoVerifyInput } from './VideoVerifyInput';

/** Asks for the link of a video, and shows what is behind it. */
export function ProductReviewLinkVideoScreen() {
  const [videoLink, setVideoLink] = useState('');
  return (
    <MediumPage title="Link To YouTube Video">
      {videoLink ? (
        <VideoVerifyInput setVideoLink={setVideoLink} videoLink={videoLink} />
      ) : (
        <VideoLinkInput onSubmit={setVideoLink} />
      )}
    </MediumPage>
  );
}
