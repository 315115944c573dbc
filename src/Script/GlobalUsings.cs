global using System.Globalization;
global using System.Text;
global using Engine;
global using static Engine.Life;
