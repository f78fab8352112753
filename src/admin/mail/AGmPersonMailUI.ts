import type { TextInput } from "../../engine/TextInput";
import { AGmMailUI } from "./AGmMailUI";

/** A letter to players of one server. */
export abstract class AGmPersonMailUI extends AGmMailUI {
    declare readonly txtServer: TextInput;
    declare readonly txtUid: TextInput;

    override get fields(): TextInput[] {
        return [this.txtServer, this.txtUid, ...super.fields];
    }
}
