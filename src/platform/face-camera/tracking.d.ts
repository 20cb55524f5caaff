declare module 'tracking/build/tracking-min'
declare module 'tracking/build/data/face-min'
