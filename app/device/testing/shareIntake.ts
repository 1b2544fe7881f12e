export * from '../shareIntake.web';
