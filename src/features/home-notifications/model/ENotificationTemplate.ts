/** The types of notifications, with the ids that the server uses. */
export const ENotificationTemplate = {
  FeedPosted: 'FEEDPOST',
  COMMENT: 'COMMENT',
  LIKE: 'LIKE',
  PINHOTNEWS: 'PINHOTNEWS',
  TASKAPPROVE: 'TASKAPPROVE',
  TASKREJECT: 'TASKREJECT',
  REQUESTLEAVE: 'REQUESTLEAVE',
  REQUESTWFH: 'REQUESTWFH',
  NEWTASK: 'NEWTASK',
  DELEGATED_PARCEL: 'DELEGATED_PARCEL',
  PROCESS_SUCCESS: 'PROCESS_SUCCESS',
  PROCESS_FAILED: 'PROCESS_FAILED',
  PROCESS_PICKED_UP: 'CARRIER_PICKED_UP',
  Failed: 'SUBMITFAILED',
  ApprovalFailed: 'APPROVALFAILED',
  connection: 'CONNECTION',
  changeRole: 'CHANGEROLE',
  mention: 'MENTION',
  anniversary: 'ANNIVERSARY',
  ExpenseStartFlow: 'START_WORKFLOW',
  ExpenseApproval: 'EXPENSE_APPROVAL',
  ExpenseOwnerDelegate: 'OWNER_DELEGATE',
  ExpenseApproverDelegate: 'APPROVER_DELEGATE',
  ExpenseApproverReject: 'APPROVER_REJECT',
  ExpenseApproverComplete: 'APPROVER_COMPLETE',
  ExpenseFlowComplete: 'EXPENSE_COMPLETE',
  ExpenseReminderOwner: 'REMINDER_OWNER',
  ExpenseReminderApprover: 'REMINDER_APPROVER',
  ExpenseFlowCanceled: 'EXPENSE_CANCELED',
  ExpenseFlowExpired: 'EXPENSE_EXPIRED',
} as const

const T = ENotificationTemplate

/** Templates that every part of the app treats alike. */
export const templateGroups = {
  social: [T.FeedPosted, T.COMMENT, T.LIKE, T.PINHOTNEWS, T.mention, T.anniversary],
  requestOutcome: [
    T.TASKAPPROVE,
    T.TASKREJECT,
    T.Failed,
    T.PROCESS_SUCCESS,
    T.PROCESS_FAILED,
    T.PROCESS_PICKED_UP,
  ],
  waitingTask: [T.REQUESTLEAVE, T.REQUESTWFH, T.NEWTASK, T.DELEGATED_PARCEL, T.ApprovalFailed],
  expense: [
    T.ExpenseStartFlow,
    T.ExpenseApproval,
    T.ExpenseOwnerDelegate,
    T.ExpenseApproverDelegate,
    T.ExpenseApproverReject,
    T.ExpenseApproverComplete,
    T.ExpenseFlowComplete,
    T.ExpenseReminderOwner,
    T.ExpenseReminderApprover,
    T.ExpenseFlowCanceled,
    T.ExpenseFlowExpired,
  ],
} as const

/** Creates `Map` entries that give each of the templates the same value. */
export const forAll = <Value>(templates: readonly string[], value: Value) =>
  templates.map((template): [string, Value] => [template, value])
