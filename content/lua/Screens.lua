-- Panels are destroyed with their scene, but modules remain loaded. So that no script uses the widgets and lists of a destroyed
-- panel, all scripts in a screen's folder run again for its next panel, which also resets their locals. The same happens when
-- the screen is reloaded from disk. Only its data model stays loaded, with the values that it keeps on purpose.
local load = require

-- Whether the panel of a view was destroyed, or the view isn't loaded yet
local function IsOver(view) return not view or type(view) == "table" and view.self ~= nil and IsNull(view.self) end

function require(module)
  local screen = module:match "^(UI[^/]*)/%1View$"
  if screen and IsOver(package.loaded[module]) then
    for name in pairs(package.loaded) do
      if name:sub(1, #screen + 1) == screen .. "/" and name ~= screen .. "/" .. screen .. "DataModel" then package.loaded[name] = nil end
    end
  end
  return load(module)
end
