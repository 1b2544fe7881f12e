export * from '../downloads.web';
