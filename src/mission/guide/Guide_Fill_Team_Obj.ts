import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

const SCRIPT = ["0&HellUI&0&btnTeam&btnTeam&185&-50&90"];

/** Shows how to add a hero to a team with free places. */
export class Guide_Fill_Team_Obj extends AScript_Guide_Obj {
    override start(): void {
        this.run(SCRIPT);
    }
}
