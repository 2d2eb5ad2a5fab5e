import { wav } from '../../tools/sounds/synth.ts';
import { file } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import type { Part } from './material.ts';

const NAME = 'ielts/listening.wav';
const MINUTES = 2;
const STROKE = 2;

/** Bells that climb from beginning to end: one hears where one is. */
const tune = () =>
  wav(
    Array.from({ length: (MINUTES * 60) / STROKE }, (_, index) => ({
      at: index * STROKE,
      pitch: 48 + Math.floor(index / 2),
      lasts: STROKE,
    })),
  );

let recording: Buffer | undefined;

export const recordingOf = (origin: string) => `${origin}/storage/${NAME}`;

/** The parts of a listening practice name what is to be heard. */
export const withRecording = (origin: string, skill: number, parts: Part[]) =>
  skill === 1
    ? parts.map(({ dataMaterial }) => ({
        dataMaterial: { ...dataMaterial, urlMedia: recordingOf(origin) },
      }))
    : parts;

export const ieltsRecordingRoutes = routes('storage', {
  [`GET ${NAME}`]: {
    auth: false,
    headers: false,
    handle: () => {
      recording ??= tune();
      return file(recording, 'audio/wav');
    },
  },
});
