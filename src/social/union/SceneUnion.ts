/*
 * Makes a scene of the single UnionMainPanel with its own music.
 */
import { APanelScene } from "../../core/scene/APanelScene";
import { UnionMainPanel } from "./UnionMainPanel";

/** The guild scene. */
export class SceneUnion extends APanelScene {
    protected readonly panels = [new UnionMainPanel()];
    protected readonly music = "BGM_UNION";
}
