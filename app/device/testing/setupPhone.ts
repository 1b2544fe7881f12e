// The build settings reach a phone in its native build, which the phone presets don't have.
jest.mock('../settings', () => jest.requireActual('./settings'));
