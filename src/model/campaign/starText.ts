/** What the stars of a battle ask for, a line each. */
export function starText(needs: readonly StarNeedData[]): string {
    return needs.map(need => ConfigGame.instance.getInfo(need.id.v, "star")?.getDes(need) ?? "").join("\n");
}
