import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

const SCRIPT = ["0&WorldUI&0&btnClose&null&35&100&-90"];

/** Leads back to the town while the next mission is too hard; the town points to the next task. */
export class Guide_Go_Home_Obj extends AScript_Guide_Obj {
    override start(): void {
        this.run(SCRIPT);
    }
}
