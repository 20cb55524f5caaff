/** Stand-in for imported image and video files. Components only pass the value on. */
export default 1
