import type { AiToolsConfig } from '@/foundation/records';

import { withService } from '../testing/client';

const { send } = withService();

test.each(['en_US', 'it_IT', 'es_ES', 'fr_FR', 'de_DE'])(
  'in %s every AI tool uses what was typed, and writes something else when asked again',
  async language => {
    const { body: forms } = await send<AiToolsConfig>('GET /tools/ai_configs', undefined, { language });
    expect(Object.keys(forms)).toHaveLength(7);
    for (const [type, form = {}] of Object.entries(forms)) {
      const choices = { [Object.keys(form)[0]!]: 'fjord', keep_words: true };
      const ask = async () =>
        (await send<{ text: string[] }>('PUT /tools/ai', { [type]: choices }, { language })).body.text;
      const texts = await ask();
      for (const text of texts) expect(text).toContain('fjord');
      expect(await ask()).not.toEqual(texts);
    }
  },
);
