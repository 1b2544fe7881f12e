export function hideSplash() {
  document.getElementById('splash')?.remove();
}
