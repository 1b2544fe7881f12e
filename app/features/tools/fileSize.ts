const siUnits = ['kB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];
const binaryUnits = ['KiB', 'MiB', 'GiB', 'TiB', 'PiB', 'EiB', 'ZiB', 'YiB'];

export function humanFileSize(bytes: number, si = true, decimals = 1) {
  const step = si ? 1000 : 1024;
  if (Math.abs(bytes) < step) return `${bytes} B`;

  const units = si ? siUnits : binaryUnits;
  const precision = 10 ** decimals;
  let value = bytes / step;
  let unit = 0;
  // Judged as it will be shown, so that 999.95 kB becomes "1.0 MB" and not "1000.0 kB".
  while (Math.round(Math.abs(value) * precision) / precision >= step && unit < units.length - 1) {
    value /= step;
    unit += 1;
  }
  return `${value.toFixed(decimals)} ${units[unit]}`;
}
