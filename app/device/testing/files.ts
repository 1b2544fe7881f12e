export * from '../files.web';
