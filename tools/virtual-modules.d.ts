/** All texts of a language, from `language-plugin.js`. */
declare module 'virtual:language/*' {
  const assets: Record<'texts' | 'strings', import('@engine/asset').JsonFile>;
  export default assets;
}

/** By `letters-plugin.js`: fonts cut to the letters of the game's texts. Null where the sources are served as they are. */
declare module 'virtual:letters' {
  const cut: {
    /** Language code → address of the file. */
    languages: Record<'en' | 'ko', string> & Record<string, string | undefined>;
    /** Range of the Chinese letters that players may type. */
    others: string;
  } | null;
  export default cut;
}
