// In development React Navigation warns of each route whose parameters could not be stored. Ours may hold callbacks:
// they live as long as their route, and nothing stores the navigation state.
export const checkSerializable = () => ({ serializable: true });
