/** A file that the bundler puts beside the code. */
declare module '*.html' {
  const asset: number;
  export default asset;
}
