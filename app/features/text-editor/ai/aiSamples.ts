import { cdnBaseUrl } from '@/foundation/config';

const SAMPLE_COUNT = 40;

interface AiSample {
  id: number;
  thumbnail: string;
  url: string;
}

/** The pictures that the AI image picker offers before anything is generated, in a new order each time. */
export function aiShuffleMedia(): AiSample[] {
  const samples: AiSample[] = [];
  for (let id = 1; id <= SAMPLE_COUNT; id++) {
    const address = `${cdnBaseUrl}/uploads/ai/${id}`;
    samples.splice(Math.floor(Math.random() * id), 0, { id, thumbnail: `${address}.jpg`, url: `${address}.webp` });
  }
  return samples;
}
