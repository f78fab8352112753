/*
 * Opens the box window alone, with a callback that does nothing.
 */
import { SecretBoxPanel } from "./SecretBoxPanel";

export default {
    SECRET_BOX_UI: () => new SecretBoxPanel(() => {}, null).show(),
};
