/** By `language-plugin.js`: all that is said in a language. */
declare module 'virtual:language/*' {
  const assets: Record<'texts' | 'strings', import('@engine/asset').JsonFile>;
  export default assets;
}

/** By `letters-plugin.js`: fonts cut to the letters of the game's texts. Null while the sources are served as they are. */
declare module 'virtual:letters' {
  const cut: {
    /** Language code → address of a file. */
    languages: Record<string, string>;
    /** Address of all Korean letters that the game shows. */
    korean: string;
    /** Range of what players may type beyond that. */
    others: string;
  } | null;
  export default cut;
}
