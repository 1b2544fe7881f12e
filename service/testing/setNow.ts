import { shiftDate } from './shiftDate';

const { NOW } = process.env;
if (NOW) shiftDate(Date.parse(NOW) - Date.now());
