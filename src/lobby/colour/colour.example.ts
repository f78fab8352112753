/*
 * Sets up the example lord and opens the colour game directly, with secret 392 as the scene's
 * parameter.
 */
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SecretProxy } from "../../model/campaign/SecretProxy";
import { exampleLord } from "../exampleLord";

export default {
    GAME_COLOUR: () => {
        exampleLord();
        void SceneManager.instance.jump(SceneID.GAMECOLOR, SecretProxy.instance.getVO(392));
    },
};
