export * from '../formPart.web';
