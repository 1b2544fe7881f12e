import { is } from '../http/is';
import { find } from '../http/reply';
import type { Db, WorkspaceRow } from './db';

/** Without an id it is a new one. */
export const sentLabel = is.record({
  id: is.optional(is.id),
  name: is.upTo(100),
  color: is.matching(/^#[\da-f]{6}$/i),
});

type SentLabel = ReturnType<typeof sentLabel>;

/** The workspace's own record for a label, made if there is none of that name. */
export function labelFor(db: Db, workspace: WorkspaceRow, { id, name, color }: SentLabel) {
  if (id !== undefined) return find(workspace.labels, id, 'Label');
  const known = workspace.labels.find(label => label.name === name);
  if (known) return known;
  const label = { id: db.nextId(), name, color };
  workspace.labels.push(label);
  return label;
}

/** A label that was deleted while the post was being written is left out. */
export function postLabels(db: Db, workspace: WorkspaceRow, sent: SentLabel[] = []) {
  const exists = ({ id }: SentLabel) => id === undefined || workspace.labels.some(label => label.id === id);
  return [...new Set(sent.filter(exists).map(label => labelFor(db, workspace, label)))];
}
