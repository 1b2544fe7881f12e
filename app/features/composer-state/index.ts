export {
  isGroupOrProfile,
  isShareSource,
  locationGroupOf,
  languageOf,
  offersReminder,
  takesAutoDelete,
  takesComments,
  takesLocation,
  takesSignature,
} from './accountOptions';
export {
  clearSelectedAccounts,
  newPostSelectAccount,
  newPostSelectAccounts,
  newPostSetCustomizing,
  newPostSetCustomizingProvider,
  newPostUnselectAccounts,
  syncTikTokInfo,
  updateAllSelected,
} from './actions/accounts';
export {
  newPostAddPoll,
  newPostCorrectDetails,
  newPostRemovePoll,
  newPostUpdateDetail,
  newPostUpdateDetailsType,
  newPostUpdateGoogleDetails,
  newPostUpdateInstagramFeed,
  newPostUpdateInstagramLinkInBio,
  newPostUpdateInstagramStory,
  updateTikTokOptions,
  type Poll,
  type PollData,
} from './actions/details';
export { newPostAddLink, newPostAddSublink, newPostEditLink, newPostRemoveLink } from './actions/links';
export {
  newPostAddTagsForMedia,
  newPostChangeMediaOrder,
  newPostSetMediaCaption,
  newPostSetMediaCover,
  newPostSetMediaRemove,
  newPostUseMedia,
  removeFollowUpCommentsMedia,
  uploadDataUri,
  uploadMediaFromLibrary,
  urlToDataUri,
  validateMedia,
} from './actions/media';
export {
  clearHashtags,
  getAutoScheduleOptions,
  getCommunities,
  getHashtags,
  getMediaOptions,
  getProducts,
  getSignatures,
} from './actions/optionLists';
export {
  locationSetCustomizing,
  newPostAddMediaOptions,
  newPostAddSignature,
  newPostEditAutoDelete,
  newPostEditAutoShare,
  newPostEditFollowUpComments,
  newPostEditMediaOptions,
  newPostResetLocations,
  newPostSetAutoDelete,
  newPostSetAutoshareOptions,
  newPostSetFollowUpComments,
  newPostSetLocations,
  togglePostDelay,
  updateDelay,
} from './actions/options';
export {
  newPostClear,
  newPostClearContent,
  newPostCreateFromCalendar,
  newPostSetCustomizations,
  newPostSetLabels,
  newPostShareData,
  newPostUpdateLastScheduledDate,
  prepareEditPost,
  reusePost,
} from './actions/post';
export { editPost, generatePreview, newPostSetFailures, toggleEditedSuccess } from './actions/submission';
export { newPostAddText, newPostSetText, newPostUpdateTitle, updateSelectedText } from './actions/text';
export {
  incrementSelectedMedia,
  newPostSetMediaProgress,
  newPostSetMediaStart,
  newPostSetMediaUpload,
  newPostSetMediaUploadError,
  postUploadCallbacks,
  updateProcessingMedia,
} from './actions/uploads';
export { saveEditedPost, sendEdited } from './editedPost';
export { explainRefusal } from './refusals';
export { findComposer, keepOnDevice } from './keptPost';
export type { AutoShareEntry, NewPostState } from './newPost/state';
export { editedVersion } from './newPost/versions';
export { generatePostParams, type PostTiming, shareOf } from './postParams';
export { isPublished, mayChangeMedia } from './savedPost';
export {
  getEditedText,
  getEditedVersion,
  getIdea,
  getSelectedAccountsSelector,
  getVersion,
  hasChanges,
  hasContent,
  hasUnfinishedUploads,
  type OfferedAccount,
  watchPost,
} from './selectors';
export { failuresOf, submitPost } from './submission';
export { traceOf } from './traceOf';
export { useAccountSearch } from './useAccountSearch';
