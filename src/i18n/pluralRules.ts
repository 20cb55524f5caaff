// Every browser brings its plural rules along.
export {}
