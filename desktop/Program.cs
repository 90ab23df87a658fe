using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

using var stage = new Stage(new Device());
var root = new SceneObject("Test");
root.Add<PictureDrawing>(drawing => drawing.Picture = stage.Assets.Picture("Rigs/Chef/body"));
stage.Scenes.Lasting.Add(root);
var camera = new SceneObject("Camera") { Tag = Camera.MainTag };
camera.Add<Camera>(added => added.Background = Color.Parse("#F8DDAE"));
stage.Scenes.Lasting.Add(camera);
using var window = new GameWindow(stage, "Sizzlecrest");
window.Run();
