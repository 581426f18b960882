/** The host's own dialog and toast message. */
import type { HostServices } from "../../src/platform/HostServices";
import { addBox, createButton, createElement } from "./overlay";

export const showModal: HostServices["showModal"] = ({
  title,
  content,
  showCancel = true,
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
  sheet.append(createElement("b", title), createElement("p", content));
  if (showCancel) sheet.append(createButton(cancelText ?? "取消", close(false)));
  sheet.append(createButton(confirmText ?? "确定", close(true), "main"));
  const cover = addBox("all dim", sheet);
};

export const showToast: HostServices["showToast"] = ({ title, duration }) => {
  const toast = addBox("toast", title);
  setTimeout(() => toast.remove(), duration);
};
