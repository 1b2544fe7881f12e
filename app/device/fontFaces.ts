import cyrillic from '@fontsource-variable/inter/files/inter-cyrillic-wght-normal.woff2';
import greek from '@fontsource-variable/inter/files/inter-greek-wght-normal.woff2';
import latinExtended from '@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2';
import vietnamese from '@fontsource-variable/inter/files/inter-vietnamese-wght-normal.woff2';
import ranges from '@fontsource-variable/inter/unicode.json';

function addFace(url: string, unicodeRange: string) {
  const face = new FontFace('Inter', `url("${url}")`, { weight: '100 900', display: 'swap', unicodeRange });
  document.fonts.add(face);
  return face;
}

/** Browser only. A file is fetched when a text needs one of its characters, and no text waits for it. */
export function registerFonts() {
  addFace(cyrillic, ranges.cyrillic);
  addFace(greek, ranges.greek);
  addFace(latinExtended, ranges['latin-ext']);
  addFace(vietnamese, ranges.vietnamese);
  // Every screen needs this one: asked for now, it has usually come before the first text.
  addFace(latin, ranges.latin)
    .load()
    .catch(() => {});
}
