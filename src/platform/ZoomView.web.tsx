import { type CSSProperties, type MouseEvent, useState } from 'react';
import type { ZoomViewProps } from './ZoomView';

export type { ZoomViewProps } from './ZoomView';

const SCALE = 2.5;

/** A click enlarges the content, and the mouse then moves it. Fingers use the browser's own zoom. */
export function ZoomView({ onZoom, children }: ZoomViewProps) {
  const [lookedAt, setLookedAt] = useState<string>();

  function lookAt({ currentTarget, clientX, clientY }: MouseEvent) {
    const { left, top, width, height } = currentTarget.getBoundingClientRect();
    setLookedAt(`${(100 * (clientX - left)) / width}% ${(100 * (clientY - top)) / height}%`);
  }
  function toggle(event: MouseEvent) {
    if ((event.nativeEvent as PointerEvent).pointerType === 'touch') return;
    if (lookedAt) setLookedAt(undefined);
    else lookAt(event);
    onZoom(!lookedAt);
  }

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: browsers can zoom with the keyboard
    // biome-ignore lint/a11y/noStaticElementInteractions: as above
    <div
      onClick={toggle}
      onMouseMove={lookedAt ? lookAt : undefined}
      style={{ ...frame, cursor: lookedAt ? 'zoom-out' : 'zoom-in' }}
    >
      <div
        style={{
          ...content,
          transform: lookedAt && `scale(${SCALE})`,
          transformOrigin: lookedAt,
        }}
      >
        {children}
      </div>
    </div>
  );
}

const frame: CSSProperties = { display: 'flex', flexGrow: 1, overflow: 'hidden' };
const content: CSSProperties = { display: 'flex', flexGrow: 1, transition: 'transform 150ms' };
