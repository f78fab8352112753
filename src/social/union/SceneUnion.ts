import { APanelScene } from "../../core/scene/APanelScene";
import { UnionMainPanel } from "./UnionMainPanel";

/** The guild's own ground. */
export class SceneUnion extends APanelScene {
    protected readonly panels = [new UnionMainPanel()];
    protected readonly music = "BGM_UNION";
}
