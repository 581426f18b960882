/** A question and a short message in the host's own look. */
import type { HostServices } from "../../src/platform/HostServices";
import { button, element, show } from "./layer";

export const showModal: HostServices["showModal"] = ({
  title,
  content,
  cancelText,
  confirmText,
  success,
}) => {
  const close = (confirm: boolean) => () => {
    cover.remove();
    success({ confirm });
  };
  const sheet = document.createElement("div");
  sheet.className = "sheet";
  sheet.append(element("b", title), element("p", content), button(cancelText ?? "取消", close(false)));
  sheet.append(button(confirmText ?? "确定", close(true), "main"));
  const cover = show("all dim", sheet);
};

export const showToast: HostServices["showToast"] = ({ title, duration }) => {
  const toast = show("toast", title);
  setTimeout(() => toast.remove(), duration);
};
