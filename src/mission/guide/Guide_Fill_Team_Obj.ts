import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

/** Points to the last place, which is free. */
export const OPEN_TEAM = "0&HellUI&0&btnTeam&btnTeam&335&-50&90";

/** Shows how to add a hero to a team with free places. */
export class Guide_Fill_Team_Obj extends AScript_Guide_Obj {
    override start(): void {
        this.run([OPEN_TEAM]);
    }
}
