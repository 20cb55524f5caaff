import { createFormControl } from 'react-hook-form'
import type { SheetName, SheetProps } from '@/foundation/registries/sheetProps'
import type { Records } from './screens'

const ignore = () => {}
const person = { userId: 'u1009', domain: 'oliver.grant', displayName: 'Oliver Grant' }
const topic = { id: '1', topicTranslations: [{ language: 'en', name: 'Travel' }] }
const call = { id: '1', tool: 'search', args: { query: 'parking' }, status: 'success', summary: 'Found' }
const answers = {
  questions: [{ id: '1', question: 'Where to?', options: [{ label: 'Hanoi' }] }],
  onChangeDraft: ignore,
  onChangeCustomDraft: ignore,
  onSubmit: ignore,
}
const choice = { initIndex: 0, onChange: ignore }

/** The props that each sheet is opened with. A new sheet without an entry is a type error. */
export const sheets = ({ project, conversation }: Records): { [Name in SheetName]: SheetProps[Name] } => ({
  moreBottomSheet: {},
  storeUpdate: { version: '2.0.0', onCancel: ignore, onConfirm: ignore },
  codePushUpdate: { onConfirm: ignore },
  notificationPermission: undefined,

  giphy: undefined,
  languages: undefined,
  filter: {
    filter: { title: 'Status', currentOptionList: [{ id: '1', displayName: 'Open' }], currentOption: [] },
  },
  formSelection: {
    formName: 'Office',
    selectionListData: ['Hanoi'],
    uniqueId: (item) => item,
    name: (item) => item,
  },
  selectAttachment: undefined,

  feedAction: {
    onSelectedAction: ignore,
    groupUserRole: 'ADMIN',
    hasPinned: false,
    isOwnerFeed: true,
    isUserWall: false,
  },
  feedInsights: undefined,
  sharePost: { feedId: 'f10712', groupId: 'g205' },
  selectFeedDestination: {
    currentDestination: { type: 'Public', data: { id: '', name: '' } },
    onSelectFeedDestinationType: ignore,
  },
  commentAction: {
    comment: {
      id: '1',
      feedId: 'f10712',
      message: 'Well done',
      updatedTime: 0,
      author: person,
      status: 'Success',
      totalReaction: { reactions: [], total: 0 },
      replyComments: [],
      replyCommentPage: 0,
      isLastComment: true,
    },
  },

  groupMemberAction: { ...person, role: 'MEMBER', triggerAction: ignore },
  groupMoreActions: { onLeaveGroup: ignore },
  eventActionsSheet: { onChooseAction: ignore },
  fileViewer: { selectedFileUrl: 'https://backend.test/media/documents/travel-guide.pdf' },
  coverAndAvatar: { type: 'Avatar', onEdit: ignore, onRemove: ignore },

  taskAction: { actionType: 'DELEGATE', taskId: '48040', onSubmit: ignore },
  qrCodeGenSheet: { id: '48040', valueQRCode: 'parcel' },
  recipientsSheet: { recipients: [['1', { name: 'Oliver Grant' }]], onClose: ignore },
  shippingMethod: { control: createFormControl<any>().control },
  addressSelect: {
    sites: [{ id: 1, name: 'Hanoi', address: '1 Main Street', carriers: [] }],
    onApply: ignore,
  },
  actionRecipient: { action: 'add', mode: 'add', onSave: ignore },
  carrierSelect: { carriers: [{ id: 1, name: 'Post' }], onApply: ignore },

  wikiSubmitNote: { reactionType: 'dislike', onSubmit: ignore },
  wikiSpecificStarter: { dataStarter: [{ type: 'level', values: ['1'] }], lang: 'en' },
  wikiSpecificOffice: { dataOffice: ['Hanoi'] },
  assetTransferSheet: { onSelectUser: ignore },
  enrollFail: {},
  enrollPrepareMask: {},

  expenseActions: { actionType: 'delegate', taskId: 3250, onSubmit: ignore },
  calendarSelectSheet: undefined,
  monthSelectSheetSheet: { onApply: ignore },
  expenseDelegateUserSheet: { txTitle: 'general.confirmation', onConfirm: ignore },
  usagePurposeSheet: { ...choice, purposes: [{ name: 'Travel' }] },
  budgetAllocation: { ...choice, allocates: [{ name: 'Team' }] },

  agentPrompts: { topics: [topic], language: 'en', onSelectPrompt: ignore },
  agentTopicPrompts: { topic, language: 'en', onSelectPrompt: ignore },
  HelpUsImproveSheet: { onSubmit: ignore },
  approvalWizard: answers,
  approvalList: { ...answers, layout: 'table' },
  approvalConfirm: { actions: [{ name: 'book_room' }], onApprove: ignore, onReject: ignore },
  addToChat: {
    onSelectAgent: ignore,
    onLoadMoreAgents: ignore,
    onToggleWebSearch: ignore,
    onSelectCamera: ignore,
    onSelectPhotos: ignore,
    onSelectFile: ignore,
  },
  agentDownload: { formats: ['pdf'], onSelectFormat: ignore },
  mcpConnections: {},
  toolCallDetail: { title: 'Search', calls: [call] },
  processDetail: { title: 'Thoughts', segments: [{ type: 'tools', calls: [call] }] },
  createArtifact: { onSelectType: ignore },
  artifactShare: { conversationId: conversation.id, path: 'plan.html', title: 'Plan' },

  selectProject: { conversationId: conversation.id },
  createProject: {},
  createProjectFolder: { projectId: project.id },
  projectFolderActions: {
    projectId: project.id,
    folderId: '1',
    folderName: 'Notes',
    onPressAddFiles: ignore,
  },
  projectRoleAction: { currentRole: 'EDITOR', onSelectRole: ignore, onRemove: ignore },
  projectDetailActions: { projectId: project.id, projectName: 'Launch', isPinned: false, onDeleted: ignore },
  editProjectInstructions: { projectId: project.id, initialValue: '' },
  editProjectDetails: { projectId: project.id, initialName: 'Launch', initialDescription: '' },
  addProjectMemory: { projectId: project.id },
})
