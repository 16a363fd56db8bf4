import type { VideoVersions } from '@/api/record/app/video';

export interface Choice<Value> {
  label: string;
  value: Value;
}

/** The versions of a video that can be chosen, or the video itself when there are none. */
export function videoDefinitions({ smoothVideo, hdVideo, ultraHdVideo }: VideoVersions, source: string) {
  const versions = [
    { label: '流畅', value: smoothVideo },
    { label: '高清', value: hdVideo },
    { label: '超清', value: ultraHdVideo },
  ].filter((version): version is Choice<string> => Boolean(version.value));
  return versions.length ? versions : [{ label: '原画', value: source }];
}

export const videoSpeeds: Choice<number>[] = [
  { label: '0.5倍', value: 0.5 },
  { label: '1倍', value: 1 },
  { label: '1.5倍', value: 1.5 },
  { label: '2倍', value: 2 },
];
