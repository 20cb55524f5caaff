import { translate } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { DecisionNote } from '@/overlays/sheets/DecisionNote'
import { getActingText, getColorByAction } from '../../services/display'
import type { TaskActionSheetProps } from '../TaskActionSheet'
import { DelegateSearchView } from './DelegateSearchView'

const ACTING_WORDS: TextKey[] = ['work.approving', 'work.received', 'work.rejecting', 'work.delegating']

/** Asks for the note of an action on a task. */
export const NoteView = ({ actionType, taskId, initialNote, onSubmit }: TaskActionSheetProps) => (
  <DecisionNote
    txKey="work.actionTask"
    tOption={{ actionType: getActingText(actionType).toLowerCase(), taskId: `#${taskId}` }}
    boldWords={ACTING_WORDS.map((key) => translate(key))}
    color={getColorByAction(actionType)}
    Delegates={actionType === 'DELEGATE' ? DelegateSearchView : undefined}
    initialNote={initialNote}
    onSubmit={onSubmit}
  />
)
