import { APanelScene } from "../../core/scene/APanelScene";
import { Resources } from "../../engine/Resources";
import { UnionFarwarPanel } from "./UnionFarwarPanel";

/** The land that the guild takes stage by stage. */
export class SceneFarwar extends APanelScene {
    protected readonly panels = [new UnionFarwarPanel()];
    protected readonly music = "BGM_FARWAR";

    /** Loads the background before the transition ends. */
    static async load(): Promise<void> {
        await Resources.loadFiles("UNION_FARWAR_BG_jpg");
    }
}
