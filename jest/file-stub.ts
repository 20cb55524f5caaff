/** Stands for a picture or a film: components only pass it on. */
export default 1
