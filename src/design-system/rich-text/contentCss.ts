import { Colors, FontFamily, FontSize } from '@/design-system/theme/tokens'

/** Base styles of the frame and its table. */
const table = `
*{box-sizing:border-box}
html{-webkit-text-size-adjust:100%}
body{margin:0;overflow-x:auto;font-family:"${FontFamily.regular}",-apple-system,"Segoe UI",Roboto,"Noto Sans",sans-serif;font-size:${FontSize.MS}px;line-height:20px;color:${Colors.text}}
table{width:100%;border-collapse:collapse;border:1px solid gray}
th,td{border:1px solid gray;padding:.4em;text-align:left;vertical-align:top}
tr:nth-child(odd){background:white}
th{font-weight:600}
tr:nth-child(odd)>th{background:${Colors.grey_07};color:${Colors.text}}
a{color:${Colors.primary}}
p{margin:0}p+p{margin-top:.6em}
ul,ol{margin:0;padding-left:1.4em}
img{max-width:100%;height:auto}
caption,figcaption{padding:.4em;color:${Colors.grey_05};font-size:${FontSize.M}px}
figure{margin:0}`

/** Styles for the classes that the server's text editor writes. */
const editorClasses = `
.text-tiny{font-size:.7em}.text-small{font-size:.85em}.text-big{font-size:1.4em}.text-huge{font-size:1.8em}
.marker-yellow{background:#fdfd77}.marker-green{background:#62f962}.marker-pink{background:#fc7899}.marker-blue{background:#72ccfd}
.pen-red{color:#e71313;background:none}.pen-green{color:#128a00;background:none}
.image{display:table;clear:both;text-align:center;margin:.6em auto}.image-style-side{float:right;max-width:50%;margin-left:1em}
.image-style-align-left{float:left;margin-right:1em}.image-style-align-right{float:right;margin-left:1em}
.todo-list{list-style:none;padding-left:0}`

export const contentCss = table + editorClasses
