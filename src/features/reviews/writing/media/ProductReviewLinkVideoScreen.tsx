import { useState } from 'react';
import { MediumPage } from './MediumPage';
import { VideoLinkInput } from './VideoLinkInput';
import { VideoVerifyInput } from './VideoVerifyInput';

/** Asks for a link to a video, then shows a preview. */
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
