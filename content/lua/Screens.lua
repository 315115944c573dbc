-- Panels go with their scene, and modules stay. So that no script goes on with the widgets and lists of a panel that is
-- gone, all scripts in a screen's folder run anew for its next panel, and with them every local begins anew. They also do
-- when the screen is taken up from the disk once more. Only its data model stays, with what it keeps on purpose.
local load = require

-- Whether the panel that a view shows is gone, or the view has yet to be read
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
