/** Exports all widgets from one place. */
export { Box } from "./Box";
export { Button } from "./Button";
export { ComboBox } from "./ComboBox";
export { Component } from "./Component";
export { Controller } from "./Controller";
export { Label } from "./Label";
export { List } from "./List";
export { Picture } from "./Picture";
export { PictureLoader } from "./PictureLoader";
export { ProgressBar } from "./ProgressBar";
export { RichText } from "./RichText";
export { Slider } from "./Slider";
export { TextField } from "./TextField";
export { TextInput } from "./TextInput";
export { Transition } from "./Transition";
export { Widget } from "./Widget";
