/** All kinds of objects that screens are made of. */
export class Widget {}
export class Component extends Widget {}
export class Button extends Component {}
export class Label extends Component {}
export class ProgressBar extends Component {}
export class Slider extends Component {}
export class ComboBox extends Component {}
export class Picture extends Widget {}
export class PictureLoader extends Widget {}
export class TextField extends Widget {}
export class RichText extends Widget {}
export class Box extends Widget {}
export class List<Item = Component> extends Component {
  declare readonly itemType: Item;
}
export class Controller<Page extends string = string> {
  declare readonly pageType: Page;
}
export class Transition {}
