// Cuts the app's time-zone data out of moment-timezone, which is too large and too slow to ship.
// Governments change their clocks several times a year, and that package follows: run `npm run zones` for each release.
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { runNpm } from './lib/install.mjs';

// Asks for the latest version by name, since the lock file would keep the old one.
if (!(await runNpm('updating the time zones', 'install', '--save-dev', 'moment-timezone@latest'))) process.exit(1);

const require = createRequire(import.meta.url);
const { tz } = require('moment-timezone/moment-timezone-utils.js');
const { version, zones, links } = require('moment-timezone/data/packed/latest.json');
const places = require('moment-timezone/data/meta/latest.json').zones;

const FROM = Date.UTC(2010, 0);
const TO = Date.UTC(2040, 0);
const MINUTE = 60_000;

const linksTo = groupBy(links, link => link.split('|')[0]);
const namesOf = name => [name, ...(linksTo.get(name) ?? []).map(link => link.split('|')[1])];

function groupBy(items, keyOf) {
  const groups = new Map();
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item]);
  return groups;
}

/** Offsets east of UTC, and each change counted from the one before, which compresses far better. All in minutes. */
function ruleOf({ untils, offsets }) {
  const first = untils.findIndex(until => until > FROM);
  const last = untils.findIndex(until => until >= TO);
  const changes = untils.slice(first, last).map(until => until / MINUTE);
  return [offsets.slice(first, last + 1).map(west => -west), changes.map((at, i) => at - (changes[i - 1] ?? 0))];
}

/**
 * Old names whose clocks several countries share, for the countries that the app has news of. The zone to which such a
 * name links may lie abroad.
 */
const oldNames = {
  CA: 'America/Coral_Harbour America/Montreal America/Nipigon America/Thunder_Bay Canada/Eastern',
  GB: 'Europe/Belfast GB GB-Eire',
  NZ: 'NZ',
  SG: 'Singapore',
};

/** Other old names such as Asia/Calcutta, which phones still report, take the country of their twins. */
function countryOf(name, twins) {
  if (places[name]) return places[name].countries[0];
  const named = Object.keys(oldNames).find(country => oldNames[country].split(' ').includes(name));
  if (named) return named;
  const countries = new Set(twins.flatMap(twin => places[twin]?.countries[0] ?? []));
  return countries.size === 1 ? [...countries][0] : undefined;
}

const write = (file, data) =>
  writeFileSync(new URL(`../app/foundation/time/${file}`, import.meta.url), `${JSON.stringify(data)}\n`);

const all = zones.map(tz.unpack).map(zone => ({ names: namesOf(zone.name), rule: ruleOf(zone) }));

write('zones.json', {
  version,
  zones: [...groupBy(all, zone => JSON.stringify(zone.rule)).values()].map(alike => {
    const [offsets, changes] = alike[0].rule;
    return { names: alike.flatMap(zone => zone.names).join(' '), offsets, changes };
  }),
});

const located = all.flatMap(({ names }) => names.map(name => ({ name, country: countryOf(name, names) })));
write(
  'zoneCountries.json',
  Object.fromEntries(
    [...groupBy(located, zone => zone.country)]
      .filter(([country]) => country)
      .map(([country, inside]) => [country, inside.map(zone => zone.name).join(' ')]),
  ),
);
