import type { Bridge } from './bridge';
import { ExpoObject } from './expoModules';

type Status = 'loading' | 'readyToPlay' | 'error';
type Listener = (change: object) => void;

/**
 * The phone's video players. A player goes on behind other pages, because Android only removes its
 * picture from the screen. Behind another activity, a video that was still loading begins to play.
 */
export function makeVideos({ callback }: Bridge) {
  const players = new Set<VideoPlayer>();

  class VideoPlayer extends ExpoObject {
    playing = false;
    status: Status = 'loading';
    private listeners = new Map<string, Set<Listener>>();

    constructor(readonly source: { uri: string }) {
      super();
      players.add(this);
    }
    private listenersTo(event: string) {
      const present = this.listeners.get(event) ?? new Set();
      this.listeners.set(event, present);
      return present;
    }
    override addListener = (event = '', listener: Listener = () => {}) => {
      this.listenersTo(event).add(listener);
      return { remove: () => void this.listenersTo(event).delete(listener) };
    };
    private setPlaying(isPlaying: boolean) {
      if (!players.has(this)) throw new Error('The video player was already released');
      this.playing = isPlaying;
    }
    play() {
      this.setPlaying(true);
    }
    pause() {
      this.setPlaying(false);
    }
    replace() {}
    replaceAsync = async () => {};
    override release() {
      players.delete(this);
    }
    setStatus(status: Status) {
      const oldStatus = this.status;
      this.status = status;
      for (const listener of this.listenersTo('statusChange')) {
        callback(listener)({ status, oldStatus });
      }
    }
  }

  return {
    videos: {
      /** The URLs of the videos that can be heard. */
      playing: () => [...players].filter(({ playing }) => playing).map(({ source }) => source.uri),
      setStatus(status: Status) {
        for (const player of players) player.setStatus(status);
      },
    },
    modules: { ExpoVideo: { VideoPlayer } },
  };
}
