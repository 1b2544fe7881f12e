export {
  clearSelectedAccounts,
  newPostAddLink,
  newPostClearContent,
  newPostSetShareItem,
  newPostSetText,
} from './actions';
export { incrementSelectedMedia, newPostShareData, updateProcessingMedia } from './intakeActions';
export { clearHashtags, getHashtags, getMediaOptions, getSignatures, locationSetCustomizing } from './optionActions';
