const tab = (name) => ['bottomTab', { screen: name }]

/**
 * A screen of each area that opens by itself: [area, route, parameters, a text that then shows]. An area that is new
 * adds its first screen here.
 */
export const FIRST_SCREENS = [
  ['home', ...tab('home'), 'Upcoming events'],
  ['feed', ...tab('orvex'), "What's on your mind"],
  ['post', 'postDetail', { id: '12' }],
  ['people', 'userDetail', { domain: 'mai.tran' }, 'Line manager'],
  ['notifications', 'notification', {}, 'Notification'],
  ['groups', 'groupDetail', { id: '1' }, 'Group detail'],
  ['events', 'eventDetail', { id: '1' }, 'Event detail'],
  ['composer', 'createFeed', {}, 'Create post'],
  ['work', ...tab('work')],
  ['request forms', 'leaveRequest', {}, 'Leave request'],
  ['wiki', ...tab('document'), 'Picks for you'],
  ['contacts', ...tab('supportContact'), 'Support services'],
  ['support', ...tab('supportCenter'), 'Need Help'],
  ['working tools', ...tab('workingTools'), 'Select'],
  ['expense', ...tab('expense'), 'Open transactions'],
  ['search', 'globalSearch', {}, 'Your recent searches will appear here!'],
  ['staff card', 'staffCard', {}, 'Remove Face Recognition'],
  ['parking gate', 'enrollCameraParking', {}, 'Hold your face in frame'],
  ['assistant', 'aiChatbot'],
  ['artifacts', 'artifacts'],
  ['projects', 'projects', {}, 'Created by you'],
  ['settings', 'privacy', {}, 'Work anniversary'],
  ['version', 'version', {}, 'App version'],
  ['gallery', 'galleryMedia', {}, 'Choose photos'],
  ['camera', 'inAppCamera', {}, 'Video'],
]
