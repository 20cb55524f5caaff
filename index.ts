import './src/shell/entry'
