import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

const SCRIPT = ["0&WorldUI&0&btnClose&null&35&100&-90"];

/** The next town is too strong yet: first something else is to be done, to which the town leads on. */
export class Guide_Go_Home_Obj extends AScript_Guide_Obj {
    override start(): void {
        this.run(SCRIPT);
    }
}
