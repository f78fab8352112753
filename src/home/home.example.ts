/*
 * Starts a new game state, changes a few of its values and then jumps to the home scene; the
 * changes come after `startNew` and before the jump, so the scene opens with them.
 */
import { Channel } from "../config/ids/Channel";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { HellProxy } from "../model/unlock/HellProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "../platform/ChannelProxy";

export default {
    /** After a few weeks. */
    SCENE_HOME_UI: () => {
        ChannelProxy.instance.setChannel(Channel.OWN);
        StoreProxy.instance.startNew();
        StoreProxy.instance.store.nickname = "周扛刀";
        HellProxy.instance.cur.setv(70);
        void SceneManager.instance.jump(SceneID.HOME);
    },
};
