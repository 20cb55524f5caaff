// Every browser has `Intl.PluralRules`.
export {}
